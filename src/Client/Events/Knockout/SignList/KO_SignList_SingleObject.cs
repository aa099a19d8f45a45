/*
 * Draws one row of the sign-up list from a player's sign-up and, if they got one, their place. The
 * rank shown is the order among the sign-ups, while the place comes from the entry's sequence.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

[NeedsRect]
public class KO_SignList_SingleObject : Component
{
    /// <summary>
    /// The two background tints set players with a place apart from those without.
    /// </summary>
    public SKColor colorIsChosen = SKColors.White;
    public SKColor colorIsNotChosen = new(220, 210, 230);

    [Part] private Graphic image = null!;
    [Part] private SceneObject areaPlayer = null!;
    [Part] private Image imgProfile = null!;
    [Part] private Text txtName = null!;
    [Part] private Text txtUnion = null!;
    [Part] private Image imgRank = null!;
    [Part] private Text txtRank = null!;
    [Part] private Text txtSignTime = null!;
    [Part] private Text txtChosen = null!;

    /// <param name="boardId">Its ranges give the rank icon.</param>
    public void SetData(SignSingleData entry, string boardId, bool showsPlace)
    {
        // An entry counts as chosen when it has a participant record.
        var (sign, isChosen) = (entry.signDBEntity, entry.participate is not null);
        // Without player data the whole area is hidden, so that the name and picture of an earlier
        // entry can't show.
        areaPlayer.Active = entry.smallPlayerData is not null;
        if (entry.smallPlayerData is { } player) KnockoutUI.ShowPlayer(player, imgProfile, txtName, txtUnion);
        txtRank.Content = $"{sign.playerOrder}";
        // The icon follows the sign-up order too, not the place in the bracket.
        imgRank.Sprite = BoardStyles.RankIconOf(LeaderboardRangeExcelManager.Instance.GetExcelByRank(boardId, sign.playerOrder, -1));
        txtSignTime.Content = sign.isSignUp ? KnockoutUI.DateText(sign.SignUpTime) : KnockoutUI.TextOf("NotSign");
        // The caller decides this for the whole list, so the column appears in all rows or in
        // none. The text and tint are set regardless.
        txtChosen.Object.Active = showsPlace;
        (txtChosen.Content, image.Color) = isChosen ? ($"{entry.sequence}", colorIsChosen) : ("--", colorIsNotChosen);
    }
}
