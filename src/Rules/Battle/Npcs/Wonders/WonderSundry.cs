using ProtoBuf;

namespace ZarnGame;

/// <summary>A wonder beside the board, or the empty site of one. Maps store only its place: it starts empty.</summary>
[ProtoContract]
[ProtoInclude(3, typeof(MultiWonderSundry))]
public class WonderSundry : SundryObjectBase
{
    /// <summary>The team that owns it; -1 for nobody.</summary>
    public int ownRace = -1;
    /// <summary>0 while nothing is built.</summary>
    public int level;
    public string emptyPerformance = "EmptyPerformance";

    public EWonderType wonderType { get; set; } = EWonderType.Empty;
    public string wonderSkinId { get; set; } = "";

    public override string GetPrefabName() => "WonderObject";

    public override List<DisplayActionBase> OnPlayerStay(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public virtual float GetAttackRatio(int playerId) => 0;

    public virtual float GetDefenceRatio(int playerId) => 0;

    /// <param name="skinId">A skin that the table doesn't hold gives the type's default skin.</param>
    public void SetWonder(EWonderType type, string? skinId) => throw new NotImplementedException();

    /// <summary>What the wonder does, without offering to raise it.</summary>
    public List<DisplayActionBase> OnPlayerStay_WithoutUpgrade(PlayerBase player, BattleModel model) => throw new NotImplementedException();

    public ML_StateWonder getMLState() =>
        new() { index = index, ownerPlayer = ownRace, level = level, wonderType = wonderType };

    public TriggerEvent GetPrefabSmokeEvent() => throw new NotImplementedException();

    public string GetPrefabPerformanceName(int index) => throw new NotImplementedException();

    public string GetWonderSpritePrefabName() => throw new NotImplementedException();

    public string GetSoundName() => throw new NotImplementedException();
}
