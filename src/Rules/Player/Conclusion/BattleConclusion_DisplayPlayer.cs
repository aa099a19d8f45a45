/*
 * Maps string keys to short player data as a conclusion item of kind DisplayPlayer, so that
 * participants can be shown.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Everybody who took part.</summary>
[ProtoContract]
public class BattleConclusion_DisplayPlayer(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    /// <summary>
    /// Empty, not null, when nobody has been added.
    /// </summary>
    [ProtoMember(10)] public Dictionary<string, SmallPlayerData> smallPlayerDatas = [];

    public BattleConclusion_DisplayPlayer() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.DisplayPlayer;
}
