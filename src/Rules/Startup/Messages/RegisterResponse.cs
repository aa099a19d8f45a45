/*
 * Answers a registration with a result code, plus login data only if the sender passes it. The
 * parameterless constructor lets protobuf-net create the object before filling its fields.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RegisterResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public LoginData? loginData;

    public RegisterResponse() { }

    public RegisterResponse(GameOPResultCode result, LoginData? loginData = null)
    {
        Result = result;
        this.loginData = loginData;
    }

    public override int Code => (int)RelayOperationCode.RegisterOperation;
}
