/*
 * Fills its rows each time it is shown, from the buffs that end later than now, and shows a text
 * instead if there are none. The list isn't rebuilt while the panel stays open.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lists the player's running account buffs while one of their icons is held.</summary>
public class PlayerBuffInfoPanel : UIPopupBase
{
    [Part] public PlayerSingleBuffInfoPanel singleBuffInfoPanel = null!;
    [Part] public Text noBuffsText = null!;
    [NotCopied] private readonly List<PlayerSingleBuffInfoPanel> buffList = [];

    public override void OnShow()
    {
        SetData_Buffs();
        base.OnShow();
    }

    public void SetData_Buffs()
    {
        var now = TimeControl.GetNowTime();
        var buffs = Player.playerBuffs.Values.Where(buff => buff.EndTime > now).ToList();
        buffList.Fill(singleBuffInfoPanel, buffs, static (row, buff) => row.SetData(buff));
        noBuffsText.Object.Active = buffs.Count == 0;
    }
}
