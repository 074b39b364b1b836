// The GraphQL library checks its own use at every field unless this is set before it loads.
process.env.NODE_ENV ??= "production";
