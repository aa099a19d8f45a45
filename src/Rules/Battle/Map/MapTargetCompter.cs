/*
 * Checks a card's target at two stages that share the same helpers: isViableTarget judges a player
 * already chosen by index and returns an operation code, while GetViableTargetResult judges the
 * target slot before that choice. Both ask KindOf what the type aims at. A null kind means a
 * place, which CheckPlace passes on to CheckSlot or CheckWonder. The model is only read. A target
 * type that neither KindOf nor CheckPlace lists ends as JustError, so a new one must be entered in
 * one of them.
 */
namespace ZarnGame;

using static EBattleTargetResult;
using static EBattleTargetType;

/// <summary>Whether a card's target fits the card. How far the card reaches is asked elsewhere.</summary>
public static class MapTargetCompter
{
    public static GameOPResultCode isViableTarget(BattleModel model, UsingCardInput? input, EBattleTargetType targetType)
    {
        if (input == null) return GameOPResultCode.BattleCard_NoInput;
        if (KindOf(targetType) is not { } kind) return CodeOf(CheckPlace(model, input, targetType));

        var target = model.getPlayer(input.targetPlayerIndex);
        // A missing player and one of the wrong kind get the same code. The kind is tested before
        // death and freezing, so a dead ally given for an enemy card is reported as a wrong
        // selection, not as dead.
        if (target == null || !IsOfKind(target, kind, model, input)) return GameOPResultCode.BattleCard_NoPlayerSelect;
        // A player without a slot counts as dead here.
        if (target.currentSlot == null) return GameOPResultCode.BattleCard_PlayerIsDeath;
        return RefusesFrozen(targetType) && target.buffCarrier.IsFreezeMoving()
            ? GameOPResultCode.BattleCard_CannotSelectFreeze
            : GameOPResultCode.Success;
    }

    /// <summary>The same question about the target slot, before a player on it is chosen.</summary>
    public static EBattleTargetResult GetViableTargetResult(BattleModel model, UsingCardInput? input, EBattleTargetType targetType)
    {
        if (input == null) return JustError;
        if (KindOf(targetType) is not { } kind) return CheckPlace(model, input, targetType);

        if (model.mapData.getSlot(input.targetSlot) is not { } slot) return NoSlotFitTheCor;
        var targets = slot.GetPlayersOnSlot(model).FindAll(player => IsOfKind(player, kind, model, input));
        if (targets.Count == 0)
            return kind switch
            {
                EnemyPlayer => NoEnemyPlayerOnSlot,
                AllyPlayer => NoAllyPlayerOnSlot,
                Self => NoSelfOnSlot,
                _ => NoPlayerOnSlot,
            };
        // The slot fails only if all matching players are frozen. With one frozen and one free
        // enemy on it the result is Success, and isViableTarget later turns down the frozen one if
        // that index is chosen. TrueForAll is true for an empty list, so the count must be tested
        // first.
        return RefusesFrozen(targetType) && targets.TrueForAll(player => player.buffCarrier.IsFreezeMoving()) ? PlayerIsFreezed : Success;
    }

    public static bool hasViableTarget(BattleModel model, UsingCardInput? input, EBattleTargetType targetType) =>
        GetViableTargetResult(model, input, targetType) == Success;

    /// <summary>For types that aim at players, which ones: any, enemies, allies or oneself.</summary>
    private static EBattleTargetType? KindOf(EBattleTargetType targetType) => targetType switch
    {
        AnyPlayer or NonFreezedAnyPlayer => AnyPlayer,
        EnemyPlayer or NonFreezedEnemyPlayer => EnemyPlayer,
        AllyPlayer or NonFreezeAllyPlayer => AllyPlayer,
        Self or NonFreezeSelf => Self,
        _ => null,
    };

    /// <summary>
    /// Needs the card's own target type: KindOf folds the non-frozen variants into their plain
    /// kinds, so the kind no longer tells them apart.
    /// </summary>
    private static bool RefusesFrozen(EBattleTargetType targetType) =>
        targetType is NonFreezedAnyPlayer or NonFreezedEnemyPlayer or NonFreezeAllyPlayer or NonFreezeSelf;

    /// <summary>
    /// Expects one of the four kinds that KindOf returns, since the last arm treats anything else
    /// as enemies. AnyPlayer is answered before the caster is looked up and so needs no valid
    /// caster. Allies are players of the same race, which includes the caster.
    /// </summary>
    private static bool IsOfKind(PlayerBase player, EBattleTargetType kind, BattleModel model, UsingCardInput input)
    {
        if (kind == AnyPlayer) return true;
        if (model.getPlayer(input.casterIndex) is not { } caster) return false;
        return kind switch
        {
            Self => player == caster,
            AllyPlayer => player.info.belongRace == caster.info.belongRace,
            _ => player.info.belongRace != caster.info.belongRace,
        };
    }

    private static EBattleTargetResult CheckPlace(BattleModel model, UsingCardInput input, EBattleTargetType targetType) => targetType switch
    {
        AnySpace or EmptySpace or EmptyOrPlayerSpace or NPCSpace or NoPlayer => CheckSlot(model, input, targetType),
        Wonders or AllyWonders or EnemyWonders or LocalWonder or LocalAllyWonder or LocalEnemyWonder =>
            CheckWonder(model, input.casterIndex, input.otherParam1, targetType),
        _ => JustError,
    };

    private static EBattleTargetResult CheckSlot(BattleModel model, UsingCardInput input, EBattleTargetType targetType)
    {
        if (model.mapData.getSlot(input.targetSlot) is not { } slot) return NoSlotFitTheCor;
        // Tested before the occupants, so a slot that bars cards refuses even AnySpace.
        if (!slot.AllowsCards) return CardNotUsableOnSlot;
        bool hasNpc = slot.slotNPC != null, hasPlayer = slot.GetPlayerOnSlot(model) != null;
        // With an NPC and no player on the slot, EmptySpace gives HasNPCorPlayerOnSlot and
        // EmptyOrPlayerSpace gives HasNPCOnSlot, while NPCSpace and NoPlayer succeed. AnySpace has
        // no arm of its own and passes whoever stands there.
        return targetType switch
        {
            EmptySpace when hasNpc || hasPlayer => HasNPCorPlayerOnSlot,
            EmptyOrPlayerSpace when hasNpc => HasNPCOnSlot,
            NPCSpace when !hasNpc => NoNPCOnSlot,
            NoPlayer when hasPlayer => HasPlayerOnSlot,
            _ => Success,
        };
    }

    /// <summary>Whether a card of that wonder-targeting type may act on the map object.</summary>
    internal static EBattleTargetResult CheckWonder(BattleModel model, int casterIndex, int sundryIndex, EBattleTargetType targetType)
    {
        if (model.mapData.GetSundryObject(sundryIndex) is not { } sundry) return NoSundry;
        if (sundry is not WonderSundry wonder) return NoWonder;

        var caster = model.getPlayer(casterIndex);
        // An ownRace of -1 means that nobody owns the wonder. It is then neither ally nor enemy
        // and passes only for Wonders, because LocalWonder asks for an owner too.
        var isOwned = wonder.ownRace != -1;
        var isAlly = isOwned && wonder.ownRace == caster?.info.belongRace;
        var isEnemy = isOwned && !isAlly;
        // Local means that the caster stands on a slot whose effect links to this very object; a
        // caster without a slot is never local.
        var isLocal = caster?.currentSlot?.SlotEffect is MapSlotEffect_Wonder effect && effect.linkWonderId == sundryIndex;
        // The range test relies on the enum keeping the wonder types together, from Wonders to
        // LocalEnemyWonder.
        return targetType switch
        {
            < Wonders or > LocalEnemyWonder => JustError,
            AllyWonders when !isAlly => NotAllayWonder,
            EnemyWonders when !isEnemy => NotEnemyWonder,
            LocalWonder when !(isLocal && isOwned) => NotLocalWonder,
            LocalAllyWonder when !(isLocal && isAlly) => NotLocalAllayWonder,
            LocalEnemyWonder when !(isLocal && isEnemy) => NotLocalEnemyWonder,
            _ => Success,
        };
    }

    /// <summary>
    /// Translates only what CheckPlace returns. The last arm covers a missing object, an object
    /// that is no wonder and the ownership failures; a new slot result needs its own arm, or it is
    /// reported as a wonder problem.
    /// </summary>
    private static GameOPResultCode CodeOf(EBattleTargetResult result) => result switch
    {
        Success => GameOPResultCode.Success,
        JustError => GameOPResultCode.BattleCard_NoPlayerSelect,
        NoSlotFitTheCor => GameOPResultCode.BattleCard_NoSlotSelect,
        CardNotUsableOnSlot => GameOPResultCode.BattleCard_CannotUseOnSpecialSlot,
        HasNPCOnSlot or HasPlayerOnSlot or HasNPCorPlayerOnSlot or NoNPCOnSlot => GameOPResultCode.BattleCard_CannotUseOnThisSlot,
        _ => GameOPResultCode.BattleCard_WonderOwnerNotAllow,
    };
}
