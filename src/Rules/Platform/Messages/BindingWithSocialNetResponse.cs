/*
 * Answers BindingWithSocialNetRequest under the same code, with a result and optionally a player
 * record.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BindingWithSocialNetResponse : ResponseBase
{
    /// <summary>
    /// ResponseBase.ResultCode finds this field by its type among the public fields, so it must
    /// stay public.
    /// </summary>
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public PlayerDBEntity? retData;

    public BindingWithSocialNetResponse() { }

    public BindingWithSocialNetResponse(GameOPResultCode result, PlayerDBEntity? retData = null)
    {
        Result = result;
        this.retData = retData;
    }

    public override int Code => (int)RelayOperationCode.BindingWithSocialNetOperation;
}
