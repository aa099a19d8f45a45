/*
 * Teleports a player through AppearAtDA and adds the origin to the log and the history. The origin
 * is either given to the second constructor or read from the player on the first Execute.
 */
namespace ZarnGame;

public class TeleportToPosDA : AppearAtDA
{
    public bool showSecondEffect;
    public bool ChangeCharSortingLayer;

    public TeleportToPosDA(
        int playerIndex, int x, int y, EDirection eDirection, bool isSkill, bool shouldShowDest, string specialEffName,
        bool showSecondEffect, bool changeCharSortingLayer)
        : base(playerIndex, x, y, eDirection, isSkill, shouldShowDest, specialEffName)
    {
        this.showSecondEffect = showSecondEffect;
        ChangeCharSortingLayer = changeCharSortingLayer;
    }

    /// <summary>
    /// For a known origin. If either starting coordinate is -1, Execute replaces both with the
    /// player's place.
    /// </summary>
    public TeleportToPosDA(
        int playerIndex, int startingX, int startingY, int x, int y, EDirection eDirection, bool isSkill,
        bool shouldShowDest, string specialEffName, bool changeCharSortingLayer)
        : this(playerIndex, x, y, eDirection, isSkill, shouldShowDest, specialEffName, showSecondEffect: false, changeCharSortingLayer) =>
        (nowX, nowY) = (startingX, startingY);

    public override void Execute(BattleModel model)
    {
        // Taken before base.Execute runs, so that the origin is the place before the teleport.
        var place = this.FindPlayer(model, playerIndex).Place;
        if (nowX == -1 || nowY == -1)
        {
            nowX = place.x;
            nowY = place.y;
        }
        base.Execute(model);
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, from ({nowX},{nowY}) to ({x},{y})]";

    protected override BattleHistory NewHistory()
    {
        // Keeps the base entry but points its slot at the origin, which is -1 until it is given or
        // Execute has run.
        var history = base.NewHistory();
        history.slot_x = nowX;
        history.slot_y = nowY;
        return history;
    }
}
