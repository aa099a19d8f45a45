namespace Relay;

/// <summary>The server's certificate isn't the remembered one. The message tells the player what to do.</summary>
public sealed class CertificateRefusedException(string advice) : System.Security.Authentication.AuthenticationException(advice);
