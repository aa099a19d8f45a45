using Engine;

namespace ZarnGame.Client;

/// <summary>A reward of a mail, ticked once it is claimed. A click explains it.</summary>
[NeedsRect]
public class SingleRewardInMailPanel : Component
{
    [Part] private MissionRewardItem item = null!;
    [Part] private SceneObject checkMark = null!;

    [NotCopied] private RewardContentExcelEntity content = null!;

    public void Init(MailRewardDBEntity reward, bool isReceived)
    {
        item.SetData(content = reward.ToContent());
        checkMark.Active = isReceived;
    }

    public void JustCheck() => checkMark.Active = true;

    /// <summary>Ticks it, and lets it fly to the resource bar. Chests and random cards have no final form that could fly.</summary>
    public void GetRewardAndAnimation()
    {
        JustCheck();
        if (content.rewardType is RewardType.chest or RewardType.card) return;
        ConnectionController.Instance.UpdatePlayerStat(content.GetSingleFinalRewardData(), hasOriginPos: true, Transform.Position);
    }

    public void OnClick()
    {
        if (content.GetRewardInfoText() is { Length: > 0 } infoText) this.Explain(infoText);
    }
}
