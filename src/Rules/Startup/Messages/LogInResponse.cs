/*
 * Answers a LogInRequest under the same operation code, with a result and optionally the login
 * data and a time.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LogInResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public LoginData? loginData;
    [ProtoMember(30)] public DateTime systemDateTime;

    /// <summary>The server recognises requests that are sent again.</summary>
    [ProtoMember(40)] public bool knowsRequestSession;

    public LogInResponse() { }

    /// <summary>
    /// Doesn't set knowsRequestSession, which stays false unless assigned afterwards. An omitted
    /// time is DateTime.MinValue.
    /// </summary>
    public LogInResponse(GameOPResultCode result, LoginData? loginData = null, DateTime systemDateTime = default)
    {
        Result = result;
        this.loginData = loginData;
        this.systemDateTime = systemDateTime;
    }

    public override int Code => (int)RelayOperationCode.LogInOperation;
}
