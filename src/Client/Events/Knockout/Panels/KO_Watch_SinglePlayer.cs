/*
 * Shows the portrait, name and union of a match's left or right player, and leaves the view
 * unchanged if the data has no entry for that side.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class KO_Watch_SinglePlayer : Component
{
    [Part] private Image imgProfile = null!;
    [Part] private Text txtPlayerName = null!;
    [Part] private Text txtPlayerUnion = null!;

    public void SetData(KnockoutFightDBEntity fight, KnockoutForClientData data, bool isLeft)
    {
        if (data.PlayerOf(isLeft ? fight.leftPlayerKey : fight.rightPlayerKey) is { } player)
            KnockoutUI.ShowPlayer(player, imgProfile, txtPlayerName, txtPlayerUnion);
    }
}
