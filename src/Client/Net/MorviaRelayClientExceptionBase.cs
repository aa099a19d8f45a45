namespace ZarnGame.Client;

public class MorviaRelayClientExceptionBase(string? message = null, Exception? inner = null) : Exception(message, inner);

/// <summary>The connection cannot be made or used. The client reports it as <see cref="GameOPResultCode.Disconnect_ServiceException"/>.</summary>
public sealed class ServerConnectionException(string? message = null, Exception? inner = null) : MorviaRelayClientExceptionBase(message, inner);
