using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows the bonus that a player gets from card and character levels.</summary>
[NeedsRect]
public class BattleCharInfoPanel_CardGrowth : Component
{
    [Part] public Text ratioText = null!;
    [Part] public Text cardLevelUpTime = null!;
    [Part] public Text charCardLevelUpTime = null!;

    public void SetData(PlayerBase playerBase)
    {
        var info = playerBase.info;
        ratioText.Content = $"{info.CardAndCharGrowthRatio + 100:0.0}%";
        cardLevelUpTime.Content = $"{info.calculateCardGrowthLv}";
        charCardLevelUpTime.Content = $"{info.calculateCharCardGrowthLv}";
    }
}
