using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>How it looks when a player loses or gains life, in battle and in previews.</summary>
public static class LifeChange
{
    /// <summary>Instead of a player's index: a preview's life mustn't fly to anybody's counter.</summary>
    public const int Preview = -1;

    private const float NumberTime = 1.2f;

    public static bool IsHit(this DamageData damage) => damage.damageType is EDamageType.NormalDamage or EDamageType.ReflectDamage;

    /// <summary>The number over a token, and what its figure does about it.</summary>
    /// <param name="seconds">How long the number stays.</param>
    public static void Show(int playerIndex, BattleCharacter character, DamageData damage, float seconds = NumberTime)
    {
        if (damage.IsHit())
        {
            ShowNumber(EWordType.HP_Minus);
            character.SetAnimHurt();
        }
        else if (damage.damageType is EDamageType.Heal)
        {
            ShowNumber(EWordType.HP_Add);
            DisplayerHandler.Instance.SetEffect(TriggerEvent.Heal);
            character.SetAnimHappy();
        }

        void ShowNumber(EWordType kind) =>
            DisplayerHandler.Instance.ShowValue(
                playerIndex, damage.getFinalValue(), seconds, character.headPos.Position, kind, note: DefenceWords.Of(damage));
    }

    /// <summary>Coins fly from the slot of a player who was hit.</summary>
    /// <returns>null if there is no effect to show.</returns>
    public static SceneObject? ShowHit(PlayerBase player, DamageData damage, Action? onFinish = null) =>
        damage.IsHit() ? ShowCoins(player, damage, onFinish) : null;

    /// <summary>Coins fly from a player's slot, more for a larger change.</summary>
    /// <returns>null if the player stands on no slot.</returns>
    public static SceneObject? ShowCoins(PlayerBase player, DamageData damage, Action? onFinish = null)
    {
        if (player.currentSlot is not { } slot) return null;
        var (settings, value) = (GameDefinitions.Instance, damage.getFinalValue());
        var size = value < settings.DAMAGE_EFFECT_SMALL ? TriggerEvent.MoneyChange_Small
            : value < settings.DAMAGE_EFFECT_MIDDLE ? TriggerEvent.MoneyChange_Middle
            : TriggerEvent.MoneyChange_Big;
        // The coins are shown for healing, too, but the event's sound is that of a loss.
        if (damage.IsHit()) DisplayerHandler.Instance.SetEffect(size);
        return DisplayerHandler.Instance.SetEffect(AudioResource.GetEffectName(size), new Vector2(slot.x, slot.y), null, onFinish);
    }
}
