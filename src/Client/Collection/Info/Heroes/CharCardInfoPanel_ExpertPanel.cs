using Engine;

namespace ZarnGame.Client;

/// <summary>The rewards for playing a hero often.</summary>
public class CharCardInfoPanel_ExpertPanel : CharCardInfoPanel_PanelBase
{
    [Part] public RewardLadder ladder = null!;

    public void Init(int cardId) => ladder.Show(RewardSteps.ForUses(cardId));

    public override void OnShowPanel() => ladder.ScrollToFirstUnclaimed();
}
