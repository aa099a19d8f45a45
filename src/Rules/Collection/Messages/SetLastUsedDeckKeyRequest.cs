/*
 * Asks to record a deck key as the last used one for a kind of battle.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SetLastUsedDeckKeyRequest : RequestBase
{
    [ProtoMember(5)] public LastDeckType deckType;
    [ProtoMember(10)] public int deckKey;

    public SetLastUsedDeckKeyRequest() { }

    public SetLastUsedDeckKeyRequest(LastDeckType deckType, int deckKey = 0)
    {
        this.deckType = deckType;
        this.deckKey = deckKey;
    }

    public override int Code => (int)RelayOperationCode.SetLastUsedDeckKeyOperation;
}

/// <summary>Each kind of battle remembers its own deck.</summary>
public enum LastDeckType
{
    /// <summary>
    /// The default, so a request built without a type refers to this kind. The values travel as
    /// numbers, so existing ones must not change.
    /// </summary>
    NormalBattle = 0,
    SingleModeBattle = 1,
    GuildBossBattle = 2,
    PartyBattle = 3,
    KnockoutBattle = 4,
    StoryBattle = 5,
    FairFightBattle = 6,
    TerritoryBattle = 7,
}
