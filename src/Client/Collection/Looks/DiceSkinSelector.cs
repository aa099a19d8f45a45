/*
 * Shows one dice skin as owned, obtainable or locked, and lets a click act on that. Init takes
 * ownership and use from the caller and works out the unlock condition itself, while SetActive and
 * AutoSetActive later change only the in-use marks. Whether the skin is in use is kept in the
 * checker object alone, which nowActive reads back. A click on an owned skin only reports its id,
 * so the receiver has to update the marks.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A dice skin in a list. A click puts an owned skin in use, and leads to where any other can be had.</summary>
[NeedsRect]
public class DiceSkinSelector : Component
{
    [Part] private Image diceImage = null!;
    [Part] private Text nameText = null!;
    [Part] private SceneObject checkBoxIfOwn = null!;
    [Part] private SceneObject checker = null!;
    [Part] private SceneObject barIfNotOwned = null!;
    [Part] private SceneObject shopIsLockObject = null!;
    [Part] private Text notMeetConditionString = null!;

    [NotCopied] private CustomDiceExcelEntity? diceModelExcel;
    [NotCopied] private Action<string>? callBackCheckBox;
    private bool ownThis;
    private bool diceHasMeetUnlockCondition;

    public bool nowActive => checker.Active;

    public void Init(CustomDiceExcelEntity row, bool active, bool ownThis, Action<string> callBackCheckBox)
    {
        diceModelExcel = row;
        this.ownThis = ownThis;
        this.callBackCheckBox = callBackCheckBox;
        diceHasMeetUnlockCondition = row.MeetUnlockCondition(Player, out string condition);
        Object.Name = row.DiceID + "Dice";
        nameText.Content = row.GetDiceName();
        diceImage.Sprite = StaticDataGetter.LoadDiceSkinIcon(row.DiceIconImage);
        notMeetConditionString.Content = condition;
        // An owned skin shows neither lock nor bar, whatever its condition. One not owned shows
        // the bar if the condition is met, otherwise the lock and a gray picture.
        shopIsLockObject.Active = !ownThis && !diceHasMeetUnlockCondition;
        diceImage.Material = CardLooks.Tone(isGray: shopIsLockObject.Active);
        barIfNotOwned.Active = !ownThis && diceHasMeetUnlockCondition;
        // Comes after ownThis is set, because the check box depends on it.
        SetActive(active);
    }

    /// <summary>
    /// Calling this with the same id on each selector of a list moves the mark: the matching one
    /// gains it and the others lose it.
    /// </summary>
    public void AutoSetActive(string activeSkinID) => SetActive(diceModelExcel?.DiceID == activeSkinID);

    public void SetActive(bool isActive)
    {
        checker.Active = isActive;
        checkBoxIfOwn.Active = ownThis && !isActive;
    }

    public void Onclick_CheckBox()
    {
        if (diceModelExcel is not { } skin || nowActive) return;
        // Ownership is tested first, so an owned skin can be chosen even if its condition isn't
        // met. A locked skin shows its condition for 1.5 seconds with the line breaks removed, or
        // does nothing if that text is empty.
        if (ownThis) callBackCheckBox?.Invoke(skin.DiceID);
        else if (diceHasMeetUnlockCondition) SkinSources.Open(skin.unlockPlace, skin.shopExcelGroupID);
        else if (notMeetConditionString.Content != "") Screens.ShowLifeTimeMessage(notMeetConditionString.Content.ReplaceLineEndings(""), 1.5f);
    }
}
