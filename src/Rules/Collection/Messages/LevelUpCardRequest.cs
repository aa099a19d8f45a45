/*
 * Asks to raise a card by a number of levels, not to a target level.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LevelUpCardRequest : RequestBase
{
    [ProtoMember(10)] public int cardID;
    [ProtoMember(20)] public int levelOffset;

    public LevelUpCardRequest() { }

    /// <summary>
    /// LevelUpCardGOP refuses an offset of 0, because its target must lie above the present level.
    /// </summary>
    public LevelUpCardRequest(int cardID, int levelOffset = 0)
    {
        this.cardID = cardID;
        this.levelOffset = levelOffset;
    }

    public override int Code => (int)RelayOperationCode.LevelUpCardOperation;
}
