/*
 * Asks to update the hints for new skins of one character; the list of skin model ids is null if
 * the caller gives only the character.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateNewCharSkinHintRequest : RequestBase
{
    [ProtoMember(5)] public int charId;
    [ProtoMember(10)] public List<string>? skinModelIDs;

    public UpdateNewCharSkinHintRequest() { }

    public UpdateNewCharSkinHintRequest(int charId, List<string>? skinModelIDs = null)
    {
        this.charId = charId;
        this.skinModelIDs = skinModelIDs;
    }

    public override int Code => (int)RelayOperationCode.UpdateNewCharSkinHintOperation;
}
