/*
 * Draws a buff in two steps: a BuffIconImageHandler fills the bottom and top images from a table
 * row, then a number sprite goes on the count image or hides it. Both SetData overloads take this
 * path and differ in where the row comes from and whether there can be a number. Each call sets
 * all three images anew, so one icon can be filled again for another buff.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A buff as a small picture, with the turns, steps or uses that are left.</summary>
[NeedsRect]
public class BattleSingleBuffIcon : Component
{
    [Part] public Image iconBotImage = null!;
    [Part] public Image iconTopImage = null!;
    [Part] public Image turnCountImage = null!;
    [NotCopied] private readonly BuffIconImageHandler iconImageHandler = new();

    /// <summary>Other players see that a secret is set, but not which.</summary>
    public static bool IsHidden(PlayerBase player) =>
        ClientBattleControllerBase.Instance is { } battle
        && battle.GetConnectionType() is not EBattleConnectionType.Replay
        && battle.playerInputs.TryGetValue(player.playerIndex, out var seat) && !seat.isSelf;

    /// <summary>
    /// A dice buff has no number; passing null still matters, since it hides a count left by an
    /// earlier buff.
    /// </summary>
    public void SetData(DiceBuff buff, PlayerBase player)
    {
        ShowPictures(buff, buff.GetBuffIconExcel());
        ShowNumber(null);
    }

    public void SetData(AbilityBuffBase buff, PlayerBase player)
    {
        // A secret's row depends on whether this viewer may know it. Passives and spirit cards use
        // their own row even when they are secrets.
        var icon = buff is SecretBuffBase secret && !IsGodOrPassive(buff)
            ? BuffIconExcelManager.Instance.GetDataByID(secret.GetExcelBySecret(IsHidden(player))?.buffIconId ?? "")
            : buff.GetBuffIconExcel();
        ShowPictures(buff, icon);
        ShowNumber(NumberOf(buff));
    }

    private static bool IsGodOrPassive(AbilityBuffBase buff) => buff.BuffType is EBuffType.CharacterPassiveBuff or EBuffType.SpiritCard;

    /// <summary>Green numbers run out, blue ones count.</summary>
    private static Sprite? NumberOf(AbilityBuffBase buff)
    {
        // The order decides: a passive shows nothing, and a spirit card skips the middle checks
        // and goes straight to its rounds. For the rest, steps win over the sub number, so a step
        // buff with stepCount 3 shows a green 3 even if ShouldShowSubNumber is true.
        if (buff.BuffType is EBuffType.CharacterPassiveBuff) return null;
        if (buff.BuffType is not EBuffType.SpiritCard)
        {
            if (buff is SecretBuffBase) return null;
            if (buff is StepAbilityBuffBase steps) return StaticDataGetter.LoadNumber_Green(steps.stepCount);
            if (buff.ShouldShowSubNumber) return StaticDataGetter.LoadNumber_Blue(buff.GetSubNumber);
        }
        return buff.buffSustainRule is EBuffSustainRule.Infinity ? null : StaticDataGetter.LoadNumber_Green(buff.RoundCount);
    }

    public void ShowPictures(BuffBase buff, BuffIconExcelEntity? icon)
    {
        iconImageHandler.Init(buff, icon);
        iconImageHandler.SetBotIcon(iconBotImage);
        iconImageHandler.SetTopIcon(iconTopImage);
    }

    private void ShowNumber(Sprite? number)
    {
        turnCountImage.Object.Active = number is not null;
        if (number is not null) turnCountImage.Sprite = number;
    }
}
