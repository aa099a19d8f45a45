using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Short messages that need no answer.</summary>
public partial class OverlapUIManager
{
    [NotCopied] private LifeTimeMessagePanel? lifeTimePanel;

    /// <summary>Whether a message of <see cref="ShowLifeTimeMessage"/> can still be seen.</summary>
    public bool IsShowingMessage => lifeTimePanel is { IsShow: true };

    /// <summary>Shows a message for as long as it takes to read it.</summary>
    /// <param name="least">It stays for at least so many seconds.</param>
    public void ShowLifeTimeMessage(string message, float least = 1)
    {
        lifeTimePanel!.StopAllRoutines();
        lifeTimePanel.StartRoutine(lifeTimePanel.ShowMessage(message, TimeToRead(message, least)));
    }

    public void HideLifeTimeMessage()
    {
        lifeTimePanel!.StopAllRoutines();
        lifeTimePanel.SwitchOff();
    }

    /// <summary>For what the game doesn't offer yet.</summary>
    public void ShowNotFinishPanel(string text = "") =>
        ShowLifeTimeMessage(text == "" ? Localizer.GetLocalization("UITextCategory", "ComingSoon") : text, 1.5f);

    /// <param name="inPos">A point of the world, or of the screen with <paramref name="poseInMousePos"/>.</param>
    public void ShowLifeTimeMessageWithPos(Vector3 inPos, string message, float time, bool poseInMousePos) =>
        ShowBar<LifeTimeMessageWithPositionPanel>().Init(inPos, message, TimeToRead(message, time), poseInMousePos);

    /// <summary>A message that rises and fades; several can be seen at once.</summary>
    public void ShowMessage(string message)
    {
        var panel = SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(FadeInMessagePanel)), popupPanelTrans).GetComponent<FadeInMessagePanel>()!;
        panel.SetText(message);
        panel.Transform.SetAsLastSibling();
        panel.Show();
    }

    private void MakeToast() =>
        lifeTimePanel = SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(LifeTimeMessagePanel)), popupPanelTrans).GetComponent<LifeTimeMessagePanel>();

    /// <summary>Also callers who ask for a short moment get a message that can be read.</summary>
    private static float TimeToRead(string message, float least)
    {
        const float TimeToNotice = 1;
        const float TimePerLetter = 0.04f;
        const float TimePerChineseCharacter = 0.1f;
        return Math.Max(least, TimeToNotice + message.Sum(static letter => LineBreaks.StandsAlone(letter) ? TimePerChineseCharacter : TimePerLetter));
    }
}
