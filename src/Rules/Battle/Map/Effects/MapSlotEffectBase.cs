using ProtoBuf;

namespace ZarnGame;

/// <summary>What a slot does to players. Effects keep no battle state, so boards share them.</summary>
[ProtoContract]
[ProtoInclude(5, typeof(MapSlotEffect_Wonder))]
[ProtoInclude(12, typeof(MapSlotEffect_Portal))]
[ProtoInclude(14, typeof(MapSlotEffect_RandomGods))]
public abstract class MapSlotEffectBase
{
    public virtual List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnTurnStart(MapGridSlot slot, BattleModel model, int ownerPlayerId) => null;

    public virtual List<DisplayActionBase>? OnPlayerLeave(PlayerBase player, BattleModel model) => null;

    public virtual MapSlotEffectBase Clone() => (MapSlotEffectBase)MemberwiseClone();

    /// <summary>Whether cards, NPCs and traps may target the slot.</summary>
    public virtual bool IsCardUsableOnSlot() => true;

    public virtual bool IsShowLightEffectOnStay(BattleModel model) => true;

    /// <summary>The stay in an AI's simulation.</summary>
    public virtual List<DisplayActionBase>? OnPlayerStayTriggerGridAIUse(PlayerBase player, BattleModel model) =>
        OnPlayerStayTriggerGrid(player, model);

    public virtual int getML_Id() => throw new NotImplementedException();

    public virtual string GetRealDesc(string template, BattleController? controller) => template;

    public virtual bool IsShowInMapPreview() => true;
}
