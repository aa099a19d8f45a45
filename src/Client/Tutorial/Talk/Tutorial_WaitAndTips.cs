/*
 * Hides the bubble, fills it with the line and lets a routine fade it in. It never calls Finish,
 * so the leaf has to end by other means.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Fades in one line in a speech bubble, which stays until the leaf ends.</summary>
[NeedsRect]
public class Tutorial_WaitAndTips : Tutorial_SubFunctionBase
{
    [Part] public CanvasGroup imgDialogBubble = null!;
    [Part] public Image imgProbe = null!;
    [Part] public Text txtContent = null!;
    public string tutorialId = "";
    public float displayTime = 0.4f;

    /// <summary>The fade starts after two of these.</summary>
    public float textWaitIntervalTime = 0.1f;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        // Hidden before the lookup, so an unknown line leaves no empty bubble on screen.
        imgDialogBubble.Object.Active = false;
        if (TutorialExcelManager.Instance.GetDataByID(tutorialId.Trim()) is not { } line) return;
        txtContent.Content = line.context;
        imgProbe.Sprite = StaticDataGetter.LoadEmojiSprite(line.portraitPic);
        StartRoutine(FadeIn());
    }

    private IEnumerator FadeIn()
    {
        // With the defaults the bubble appears after 0.2 seconds and is opaque 0.4 seconds later.
        yield return Wait.Seconds(2 * textWaitIntervalTime);
        imgDialogBubble.Object.Active = true;
        for (var time = 0f; time < displayTime; time += Clock.FrameTime)
        {
            imgDialogBubble.Alpha = time / displayTime;
            yield return Wait.NextFrame;
        }
        // The loop stops short of the full alpha, and is skipped altogether if displayTime is 0.
        imgDialogBubble.Alpha = 1;
    }
}
