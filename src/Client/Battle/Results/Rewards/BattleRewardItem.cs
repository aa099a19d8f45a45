using Engine;

namespace ZarnGame.Client;

/// <summary>A reward on a result screen, with the marks that say where it came from.</summary>
[NeedsRect]
public abstract class BattleRewardItem : Component
{
    [Part] public SceneObject eventReward = null!;
    [Part] public SceneObject buffPanel = null!;
    [Part] public Image buffIcon = null!;

    /// <param name="buffId">The player buff that caused the reward; empty for none.</param>
    protected void ShowMarks(bool isEvent, string buffId)
    {
        var buff = PlayerBuffExcelManager.Instance.GetDataByID(buffId);
        eventReward.Active = isEvent || buff is not null;
        buffPanel.Active = buff is not null;
        if (buff is not null) buffIcon.Sprite = StaticDataGetter.LoadPlayerBuffIcon(buff.buffImageName);
    }
}
