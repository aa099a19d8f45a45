/*
 * Answers LoginServantRequest under the same operation code, with a result and optionally login
 * data and a time.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LoginServantResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public LoginData? loginData;
    [ProtoMember(30)] public DateTime systemDateTime;

    public LoginServantResponse() { }

    /// <summary>
    /// Given the result alone, loginData stays null and systemDateTime is DateTime.MinValue.
    /// </summary>
    public LoginServantResponse(GameOPResultCode result, LoginData? loginData = null, DateTime systemDateTime = default)
    {
        Result = result;
        this.loginData = loginData;
        this.systemDateTime = systemDateTime;
    }

    public override int Code => (int)RelayOperationCode.LoginServantOperation;
}
