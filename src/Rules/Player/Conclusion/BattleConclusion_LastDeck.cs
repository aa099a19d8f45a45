using ProtoBuf;

namespace ZarnGame;

/// <summary>The deck that the player used. Only the server reads it.</summary>
[ProtoContract]
public class BattleConclusion_LastDeck(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(110)] public int usingDeckKey;

    public BattleConclusion_LastDeck() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.LastDeck;

    public override bool shouldSendToClient => false;
}
