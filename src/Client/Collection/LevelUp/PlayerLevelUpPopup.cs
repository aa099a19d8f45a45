/*
 * Shows the step from the previous account level to the new one as rows that light up in turn.
 * Initial fills the rows from two ValuesAt results and starts LightUpRows, which plays each row
 * and waits for its callback. Until that routine ends, isBlock keeps Onclick_Out from closing the
 * popup.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Congratulates the player on a new account level and lights up what it improves. It can't be closed before the last row.</summary>
public class PlayerLevelUpPopup : UIPopupBase
{
    [Part] public Text levelUpTitle = null!;
    [Part] public Text levelNumber = null!;
    [Part] public SceneObject btn_Quit = null!;

    /// <summary>The rows with their captions, in the order of <see cref="ValuesAt"/>.</summary>
    public List<SingleLevelUpEnhanceObject> allLevelUpOB = [];
    public float waitTime = 1;

    [NotCopied] private bool isBlock;

    /// <summary>
    /// Level 1 has no level before it to compare with, and ValuesAt needs a table row for both
    /// levels. With a maximum of 50, levels 2 to 50 pass.
    /// </summary>
    public static bool CanShow(int level) => level > 1 && level <= PlayerLevelUpExcelManager.Instance.GetMaxLv;

    /// <summary>Call it after opening the popup. A second call starts over.</summary>
    public void Initial(int level)
    {
        if (!CanShow(level)) return;
        StopAllRoutines();
        levelUpTitle.Content = Localizer.GetTextOrName("UIPlayerLevelUpPanel", "LevelUpFormat", level - 1, level);
        levelNumber.Content = $"{level}";
        // Zip pairs by position and stops at the shortest sequence, so the row list has to match
        // ValuesAt in order and length.
        foreach (var (row, before, after) in allLevelUpOB.Zip(ValuesAt(level - 1), ValuesAt(level))) row.SetData(before, after);
        btn_Quit.Active = false;
        isBlock = true;
        StartRoutine(LightUpRows());
    }

    public void Onclick_Out()
    {
        if (!isBlock) Screens.ClosePopupDirectly<PlayerLevelUpPopup>();
    }

    public override void OnPress_SmartphonePrev() => Onclick_Out();

    public override void OnHide()
    {
        StopAllRoutines();
        isBlock = false;
    }

    private static int[] ValuesAt(int level)
    {
        var row = PlayerLevelUpExcelManager.Instance.GetDataByLv(level)!;
        return
        [
            CardLevelUpExcelManager.Instance.GetMaxLevelByAccountLvAndType(level, CardRarityType.character),
            row.GetSlotCardLevelByRarity(CardRarityType.normal),
            row.GetSlotCardLevelByRarity(CardRarityType.rare),
            row.GetSlotCardLevelByRarity(CardRarityType.epic),
            row.WonderPowerLevel,
        ];
    }

    private IEnumerator LightUpRows()
    {
        AudioManager.Instance.PlaySound(SoundEvent.LevelUpStart);
        yield return Wait.Seconds(waitTime);
        foreach (var row in allLevelUpOB)
        {
            var isDone = false;
            row.PlaySuccessAnim(() => isDone = true);
            // A row that doesn't rise has already called back, so it costs no wait. The IsShow
            // check ends the wait if the popup goes away in the middle of a row.
            if (!isDone) yield return Wait.Until(() => isDone || !IsShow);
        }
        btn_Quit.Active = true;
        isBlock = false;
    }
}
