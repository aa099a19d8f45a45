/*
 * Shows one line after an optional delay: Talk fades the box in, reveals the text and waits, while
 * OnClick_BG may cut in at any point. The two share isShowWordFinish and isAreadyClick, which Talk
 * resets at its start.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Says the line that the first parameter names. A click runs the trigger actions; so do two seconds without any click.</summary>
public class Tutorial_TalkArea : Tutorial_TalkBase
{
    private const float AutoAdvanceSeconds = 2;

    public Image? backImage;

    [NotCopied] private bool isShowWordFinish;
    [NotCopied] private bool isAreadyClick;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        if (TutorialExcelManager.Instance.GetDataByID(param1.Trim()) is not { } line)
        {
            Runtime.AbandonLeaf($"there is no line {param1}");
            return;
        }
        Object.Active = true;
        ShowBackground(backImage, param2);
        SetUp(line);
        // An earlier Talk would go on changing the same flags and box.
        StopAllRoutines();
        StartRoutine(Talk(line, TutorialActions.Decimal(param3) ?? 0));
    }

    public void OnClick_BG()
    {
        // Set even if the click comes too early to run anything, so a click during the fade also
        // cancels the automatic advance.
        isAreadyClick = true;
        if (isShowingWord)
        {
            // Makes Reveal show the rest; the same click then goes on to run the actions.
            isShowingWord = false;
            isShowWordFinish = true;
        }
        if (!isShowWordFinish) return;
        arrow.Active = false;
        if (backImage != null) backImage.Object.Active = false;
        TriggerActions();
    }

    private IEnumerator Talk(TutorialExcelEntity line, float delay)
    {
        isShowWordFinish = isAreadyClick = contentGroup.Object.Active = false;
        if (delay > 0) yield return Wait.Seconds(delay);
        yield return FadeIn();
        yield return Reveal(line);
        // A click during the reveal has already run the actions, so the arrow stays hidden.
        arrow.Active = !isShowWordFinish;
        isShowWordFinish = true;
        yield return Wait.Seconds(AutoAdvanceSeconds);
        if (!isAreadyClick) OnClick_BG();
    }
}
