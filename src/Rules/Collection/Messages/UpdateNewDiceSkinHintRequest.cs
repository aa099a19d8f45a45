/*
 * Asks to update the hints for new dice skins; unlike the request for character skins it needs
 * only the model ids.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateNewDiceSkinHintRequest : RequestBase
{
    [ProtoMember(10)] public List<string>? skinModelIDs;

    public UpdateNewDiceSkinHintRequest() { }

    public UpdateNewDiceSkinHintRequest(List<string>? skinModelIDs) => this.skinModelIDs = skinModelIDs;

    public override int Code => (int)RelayOperationCode.UpdateNewDiceSkinHintOperation;
}
