/*
 * Shows a change of a player's life. The value and type of the action's damage decide how the
 * token reacts and whether the slot shows an effect; the info and the life bar are refreshed in
 * any case. After that the player's input, if he has one, is told, and the sub-actions run before
 * the action finishes.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Somebody loses life or gets some back.</summary>
public class ReceiveDamageDAHandler : ClientDAHandlerBase<ReceiveDamageDA>
{
    private const float ValueTime = 1.2f;

    protected override IEnumerator ExecuteDAInternal(ReceiveDamageDA action, ClientBattleControllerBase controller)
    {
        // Throws BattleDisplayException if the player has no token, before anything has been
        // shown.
        var character = controller.FindCharacter(action.playerIndex, this);
        var player = character.playerBaseData;
        yield return null;

        // Set when the damage was dealt.
        var damage = action.finalDamage!;
        var (value, type) = (damage.getFinalValue(), damage.damageType);
        // Only these two types set off the effect on the slot, and only for a player who stands on
        // one; a heal shows just its number and animation.
        var isHit = type is EDamageType.NormalDamage or EDamageType.ReflectDamage;
        if (action.shouldShowAnimation) React(character, value, type);
        controller.RefreshInputs(EUIType.Info);
        DisplayerHandler.Instance.SetPlayerHPBar(player);
        if (isHit && player.currentSlot is { } slot) DisplayerHandler.Instance.SetEffect(EffectOf(value), new Vector2(slot.x, slot.y));
        // The slow motion of a death is over.
        if (action.isDeath) Clock.TimeScale = 1;
        controller.playerInputs.GetValueOrDefault(action.playerIndex)?.OnReceiveDamage(player, action);
        ExecuteAllSubDA(() => FinishHandler(action));
    }

    /// <summary>
    /// Every type but Heal counts as a loss here. DamageOnDeath shows neither number nor animation,
    /// though the caller still refreshes the life bar.
    /// </summary>
    private static void React(BattleCharacter character, int value, EDamageType type)
    {
        if (type == EDamageType.DamageOnDeath) return;
        var isHeal = type == EDamageType.Heal;
        DisplayerHandler.Instance.ShowValue(
            character.playerBaseData.playerIndex, value, ValueTime, character.headPos.Position, isHeal ? EWordType.HP_Add : EWordType.HP_Minus);
        if (isHeal) character.SetAnimHappy();
        else character.SetAnimHurt();
    }

    /// <summary>
    /// The upper bounds are exclusive: a value equal to DAMAGE_EFFECT_SMALL is no longer small. The
    /// order of the tests matters, since a small value would also pass the second one.
    /// </summary>
    private static TriggerEvent EffectOf(int value) =>
        value < GameDefinitions.Instance.DAMAGE_EFFECT_SMALL ? TriggerEvent.MoneyChange_Small
        : value < GameDefinitions.Instance.DAMAGE_EFFECT_MIDDLE ? TriggerEvent.MoneyChange_Middle
        : TriggerEvent.MoneyChange_Big;
}
