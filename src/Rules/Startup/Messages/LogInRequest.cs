using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LogInRequest : RequestBase
{
    [ProtoMember(10)] public LoginData? loginData;

    /// <summary>Stays the same when this program reconnects: a request that comes again under its old id is then recognised. 0 if ids start anew.</summary>
    [ProtoMember(20)] public long requestSession;

    /// <summary>The highest id of the session's requests that are sent again now; <c>null</c> if there are none.</summary>
    [ProtoMember(21)] public int? lastSentId;

    public LogInRequest() { }

    public LogInRequest(LoginData? loginData) => this.loginData = loginData ?? new LoginData();

    public override int Code => (int)RelayOperationCode.LogInOperation;
    public override bool HandleEventWhenNotFullLogin => true;
}
