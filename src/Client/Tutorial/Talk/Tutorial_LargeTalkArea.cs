using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Leads through the conversation that the first parameter names, a line per click. The trigger actions run after every line.</summary>
public class Tutorial_LargeTalkArea : Tutorial_TalkBase
{
    private const float HintFingerSeconds = 5;
    private const float SecondsToNotice = 0.5f;

    [Part] public Image background = null!;
    public SceneObject? hintFinger;

    [NotCopied] private List<LargeTutorialExcelEntity> tutorialExcels = [];
    [NotCopied] private int currentIndex;
    [NotCopied] private bool isBackgroundClickable;

    /// <summary>A click has shown the rest of the line.</summary>
    [NotCopied] private bool wasHurried;
    [NotCopied] private double wholeSince;
    [NotCopied] private Routine? currentCoroutine;
    [NotCopied] private Routine? fading;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        tutorialExcels = LargeTutorialExcelManager.Instance.GetListOfSingleID(param1);
        Object.Active = true;
        contentGroup.Object.Active = false;
        ShowBackground(background, param2);
        if (tutorialExcels.Count == 0) Finish();
        else GoTo(0, TutorialActions.Decimal(param3) ?? 0);
    }

    public void OnClick_BG()
    {
        if (!isBackgroundClickable) return;
        if (isShowingWord)
        {
            isShowingWord = false;
            wasHurried = true;
        }
        // This click was meant to hurry the line, which has just become whole by itself.
        else if (!wasHurried && Clock.GameTime - wholeSince < SecondsToNotice) wasHurried = true;
        else GoTo(currentIndex + 1, delay: 0);
    }

    public void OnClick_Skip() => Finish();

    /// <summary>Hides the whole box, because its background would go on blocking a leaf that stays.</summary>
    public void Finish()
    {
        Object.Active = false;
        FinishThisSubFunction();
    }

    private void GoTo(int index, float delay)
    {
        StopRoutine(currentCoroutine);
        StopRoutine(fading);
        currentCoroutine = StartRoutine(Talk(index, delay));
    }

    private IEnumerator Talk(int index, float delay)
    {
        isBackgroundClickable = arrow.Active = false;
        if (hintFinger != null) hintFinger.Active = false;
        if (delay > 0) yield return Wait.Seconds(delay);

        var (before, line) = (tutorialExcels.ElementAtOrDefault(index - 1), tutorialExcels.ElementAtOrDefault(index));
        var isNewSpeaker = before?.portraitNameId != line?.portraitNameId || before?.isPotraitLeft != line?.isPotraitLeft;
        if (isNewSpeaker && before is not null) yield return FadeOut();
        if (line is null)
        {
            Finish();
            yield break;
        }
        currentIndex = index;
        SetUp(line);
        wasHurried = false;
        // The text begins meanwhile: an empty box looks like one to click away.
        if (isNewSpeaker) fading = StartRoutine(FadeIn());
        isBackgroundClickable = true;
        yield return Reveal(line);
        arrow.Active = true;
        wholeSince = Clock.GameTime;
        Log.Info($"The tutorial has said line {index + 1} of {line.tutorialId}");
        TriggerActions();
        yield return Wait.Seconds(HintFingerSeconds);
        if (hintFinger != null) hintFinger.Active = true;
    }
}
