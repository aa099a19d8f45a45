/*
 * Base for actions that put a player straight onto a slot, leaving the placing to PlacePlayerDA,
 * which gets slot and facing from Destination.
 */
namespace ZarnGame;

/// <summary>A player appears on another slot without travelling there.</summary>
public abstract class AppearAtDA : PlacePlayerDA
{
    /// <summary>
    /// The constructor leaves both at -1; they hold a position only once something else sets them.
    /// </summary>
    public int nowX = -1;
    public int nowY = -1;
    public int x;
    public int y;
    public EDirection eDirection;
    public bool isSkill;
    public bool shouldShowDest;
    public string specialEffName;

    protected AppearAtDA(int playerIndex, int x, int y, EDirection eDirection, bool isSkill, bool shouldShowDest, string specialEffName)
    {
        this.playerIndex = playerIndex;
        this.x = x;
        this.y = y;
        this.eDirection = eDirection;
        this.isSkill = isSkill;
        this.shouldShowDest = shouldShowDest;
        this.specialEffName = specialEffName;
    }

    /// <summary>
    /// Built from the fields on each read, so later changes to x, y or eDirection count.
    /// </summary>
    protected override (MapSlotCoordinate slot, EDirection facing) Destination => (new(x, y), eDirection);

    public override List<BattleHistory> GetDAHistorys() => isSkill ? [] : [NewHistory()];

    /// <summary>
    /// GetType gives the concrete subclass, so renaming one changes the name in the history.
    /// </summary>
    protected virtual BattleHistory NewHistory() => new() { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name };
}
