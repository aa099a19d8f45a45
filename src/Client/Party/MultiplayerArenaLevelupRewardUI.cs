using Engine;

namespace ZarnGame;

/// <summary>One reward of the mail that the next party level brings. A click says what it is.</summary>
[NeedsRect]
public class MultiplayerArenaLevelupRewardUI : Component
{
    [Part] private MissionRewardItem item = null!;
    [Part] private SceneObject checkMark = null!;
    [NotCopied] private string infoText = "";

    public void Init(MailRewardExcelEntity row, bool hasReceived)
    {
        var reward = new MailRewardDBEntity(row).ToContent();
        item.SetData(reward);
        (infoText, checkMark.Active) = (reward.GetRewardInfoText(), hasReceived);
    }

    public void OnClick()
    {
        if (infoText != "") this.Explain(infoText);
    }
}
