using Engine;

namespace ZarnGame.Client;

/// <summary>The rewards for using a battle card often.</summary>
public class CardInfoPanel_ExpertPanel : CardInfoPanel_PanelBase
{
    [Part] public RewardLadder ladder = null!;

    public void Init(int cardId) => ladder.Show(RewardSteps.ForUses(cardId));

    public override void OnShowPanel() => ladder.ScrollToFirstUnclaimed();
}
