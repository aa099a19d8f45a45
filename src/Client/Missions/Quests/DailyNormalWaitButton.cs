using Engine;

namespace ZarnGame.Client;

/// <summary>A free place in the list, with the time until the next daily mission.</summary>
public class DailyNormalWaitButton : QuestButtonBase
{
    [Part] public Text timeCounting = null!;

    protected override void OnCreated() => button.interactable = false;

    protected override void OnEnabled() => SetRemainTime();

    protected override void OnFrame() => SetRemainTime();

    private void SetRemainTime()
    {
        if (MainQuestPanel.GetDailyNormalLeftTime() is { Ticks: > 0 } left) timeCounting.Content = QuestLook.Countdown(left);
    }
}
