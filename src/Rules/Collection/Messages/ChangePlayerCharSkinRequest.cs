/*
 * Asks to change the skin of one character, carrying the character's id and a skin id that is null
 * unless the caller gives one.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerCharSkinRequest : RequestBase
{
    [ProtoMember(10)] public int charID;
    [ProtoMember(20)] public string? charSkinID;

    public ChangePlayerCharSkinRequest() { }

    public ChangePlayerCharSkinRequest(int charID, string? charSkinID = null)
    {
        this.charID = charID;
        this.charSkinID = charSkinID;
    }

    public override int Code => (int)RelayOperationCode.ChangePlayerCharSkinOperation;
}
