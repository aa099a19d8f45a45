/*
 * Lets a popup page be shown or hidden without filling it; the subclass does that in RefreshData,
 * which the popup calls separately.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A page of the <see cref="AchievementPopup"/>.</summary>
[NeedsRect]
public abstract class AchievementSubPanel : Component
{
    public EAchievementSubType achievementSubType = EAchievementSubType.AchievementList;

    public void ShowOrHide(bool isShow) => Object.Active = isShow;

    public abstract void RefreshData();
}

public enum EAchievementSubType
{
    None = -1,
    MedalIllustraion = 0,
    AchievementList = 1,
}
