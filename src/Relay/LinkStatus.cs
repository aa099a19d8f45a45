namespace Relay;

/// <summary>
/// What a link reports to its client. A successful attempt reports <see cref="Connected"/> and then <see cref="EncryptionEstablished"/>.
/// Every other status ends the link, and is the last thing it reports.
/// </summary>
public enum LinkStatus
{
    /// <summary>The server was reached. The link starts the encryption by itself.</summary>
    Connected,

    /// <summary>Parts can be sent from now on.</summary>
    EncryptionEstablished,

    /// <summary>The connection broke.</summary>
    Disconnected,

    /// <summary>The server sent something that is not a part.</summary>
    ExceptionOnReceive,

    /// <summary>Nothing was heard from the server for too long.</summary>
    TimeoutDisconnect,

    /// <summary>The server stopped, or dropped the client for breaking a limit. Connecting again may work.</summary>
    DisconnectByServer,

    /// <summary>The server ended the login on purpose, for example because the account logged in elsewhere.</summary>
    DisconnectByServerLogic,

    /// <summary>No server answered at the address.</summary>
    CannotConnect,

    EncryptionFailed,

    /// <summary>The server's certificate is not the one remembered for this address. <see cref="IClientLink.Problem"/> says what to do.</summary>
    CertificateChanged,
}
