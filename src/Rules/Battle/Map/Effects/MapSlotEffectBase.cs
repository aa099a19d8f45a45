/*
 * Defines the hooks through which a slot acts on a battle: a subclass overrides those it needs and
 * returns the actions to play. What must outlast a stop, such as a chest mark or a missile count,
 * is kept in the player's buffs and not in the effect. The ProtoInclude list serves twice:
 * protobuf-net stores the subclass by its number, and MapSlotEffectGetter reads the same
 * attributes to create one instance per class. A class absent from the list can therefore be
 * neither stored nor created by name, and a listed one needs a parameterless constructor.
 */
using System.ComponentModel;
using ProtoBuf;

namespace ZarnGame;

/// <summary>
/// What a slot does to players. Effects keep no battle state, so boards share them. Maps store an effect as its
/// number below: a number is never given to another class.
/// </summary>
[ImmutableObject(true)]
[ProtoContract]
[ProtoInclude(1, typeof(MapSlotEffect_None))]
[ProtoInclude(2, typeof(MapSlotEffect_None2))]
[ProtoInclude(3, typeof(MapSlotEffect_None3))]
[ProtoInclude(4, typeof(MapSlotEffect_None4))]
[ProtoInclude(5, typeof(MapSlotEffect_Wonder))]
[ProtoInclude(6, typeof(MapSlotEffect_Add30Mana))]
[ProtoInclude(7, typeof(MapSlotEffect_Add50Mana))]
[ProtoInclude(12, typeof(MapSlotEffect_Portal))]
[ProtoInclude(13, typeof(MapSlotEffect_RandomTeleport))]
[ProtoInclude(14, typeof(MapSlotEffect_RandomGods))]
[ProtoInclude(15, typeof(MapSlotEffect_MultiMissileAttack))]
[ProtoInclude(16, typeof(MapSlotEffect_GloveAndAttack))]
[ProtoInclude(17, typeof(MapSlotEffect_GoodEvent))]
[ProtoInclude(18, typeof(MapSlotEffect_BadEvent))]
[ProtoInclude(19, typeof(MapSlotEffect_ChestLeft))]
[ProtoInclude(20, typeof(MapSlotEffect_ChestRight))]
[ProtoInclude(21, typeof(MapSlotEffect_IngredientShop1))]
[ProtoInclude(22, typeof(MapSlotEffect_IngredientShop2))]
[ProtoInclude(23, typeof(MapSlotEffect_IngredientShop3))]
[ProtoInclude(24, typeof(MapSlotEffect_GainRandomNormalCard))]
[ProtoInclude(25, typeof(MapSlotEffect_GainRandomRareCard))]
[ProtoInclude(26, typeof(MapSlotEffect_GainRandomEpicCard))]
[ProtoInclude(30, typeof(MapSlotEffect_RewardMap_Gain10Money))]
[ProtoInclude(31, typeof(MapSlotEffect_RewardMap_Gain20Money))]
[ProtoInclude(32, typeof(MapSlotEffect_RewardMap_Gain50Money))]
[ProtoInclude(33, typeof(MapSlotEffect_RewardMap_Gain100Money))]
[ProtoInclude(34, typeof(MapSlotEffect_RewardMap_Gain1000Money))]
[ProtoInclude(35, typeof(MapSlotEffect_RewardMap_Gain2Diamond))]
[ProtoInclude(36, typeof(MapSlotEffect_RewardMap_Gain5Diamond))]
[ProtoInclude(37, typeof(MapSlotEffect_RewardMap_Gain10Diamond))]
[ProtoInclude(38, typeof(MapSlotEffect_RewardMap_Gain100Diamond))]
[ProtoInclude(39, typeof(MapSlotEffect_RewardMap_Gain1NormalCard))]
[ProtoInclude(40, typeof(MapSlotEffect_RewardMap_Gain3NormalCard))]
[ProtoInclude(41, typeof(MapSlotEffect_RewardMap_Gain1RareCard))]
[ProtoInclude(42, typeof(MapSlotEffect_RewardMap_Gain3RareCard))]
[ProtoInclude(43, typeof(MapSlotEffect_RewardMap_Gain1CharCard))]
[ProtoInclude(44, typeof(MapSlotEffect_RewardMap_Gain3CharCard))]
[ProtoInclude(45, typeof(MapSlotEffect_RewardMap_Gain1EpicCard))]
[ProtoInclude(401, typeof(MapSlotEffect_PreEffect))]
// 1000 + the card's id
[ProtoInclude(1001, typeof(MapSlotEffect_GainBasicBomb))]
[ProtoInclude(1002, typeof(MapSlotEffect_GainMissile))]
[ProtoInclude(1006, typeof(MapSlotEffect_GainStepControl))]
[ProtoInclude(1007, typeof(MapSlotEffect_GainRoadBlock))]
[ProtoInclude(1010, typeof(MapSlotEffect_GainFireTrap))]
[ProtoInclude(1011, typeof(MapSlotEffect_GainTrapFreezeCard))]
[ProtoInclude(1018, typeof(MapSlotEffect_GainBombSuper))]
[ProtoInclude(1029, typeof(MapSlotEffect_GainHelmet))]
[ProtoInclude(1036, typeof(MapSlotEffect_GainStunGun))]
[ProtoInclude(1065, typeof(MapSlotEffect_GainBombCannon))]
[ProtoInclude(1069, typeof(MapSlotEffect_GainAirdrop))]
[ProtoInclude(1072, typeof(MapSlotEffect_GainSpring))]
public abstract class MapSlotEffectBase
{
    // Null means no actions, here and in the other hooks, so callers must accept it. Because the
    // last step counts as moving through too, an effect that overrides both this and
    // OnPlayerStayTriggerGrid acts through both on one stop.
    public virtual List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) => null;

    // The AI's version of the stay calls this by default, so an override here changes simulations
    // as well.
    public virtual List<DisplayActionBase>? OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnTurnStart(MapGridSlot slot, BattleModel model, int ownerPlayerId) => null;

    public virtual List<DisplayActionBase>? OnPlayerLeave(PlayerBase player, BattleModel model) => null;

    // A shallow copy: number fields such as a portal's target become the copy's own, while
    // referenced objects stay shared. MapSlotEffectGetter.Create relies on this to hand out
    // effects that can be filled in without changing its table.
    public virtual MapSlotEffectBase Clone() => (MapSlotEffectBase)MemberwiseClone();

    /// <summary>Whether cards, NPCs and traps may target the slot.</summary>
    public virtual bool IsCardUsableOnSlot() => true;

    // Reward-map slots and wonder sites without a built wonder answer false.
    public virtual bool IsShowLightEffectOnStay(BattleModel model) => true;

    /// <summary>The stay in an AI's simulation.</summary>
    public virtual List<DisplayActionBase>? OnPlayerStayTriggerGridAIUse(PlayerBase player, BattleModel model) =>
        OnPlayerStayTriggerGrid(player, model);

    /// <summary>The effect's id in training states; 0 for the many effects that have none.</summary>
    public virtual int getML_Id() => Enum.TryParse<EMapSlotEffectName>(GetType().Name, out var name) ? (int)name : 0;

    // The controller may be null, so an override must also manage to give a text without a battle.
    public virtual string GetRealDesc(string template, BattleController? controller) => template;

    // Overridden with false by slots that have nothing to show, such as MapSlotEffect_None, and by
    // the placeholder MapSlotEffect_PreEffect.
    public virtual bool IsShowInMapPreview() => true;
}

/// <summary>
/// The names are matched with class names by getML_Id, so each must equal its class exactly; the
/// value is the id. MapSlotEffect_Add50Mana gives 3, while MapSlotEffect_Portal is not listed and
/// gives 0. Renaming a class without its member turns its id into 0.
/// </summary>
public enum EMapSlotEffectName
{
    None = 0,
    MapSlotEffect_None = 1,
    MapSlotEffect_Add30Mana = 2,
    MapSlotEffect_Add50Mana = 3,
}
