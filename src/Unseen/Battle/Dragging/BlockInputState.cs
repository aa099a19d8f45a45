namespace ZarnGame.Unseen;

/// <summary>Blocked input when cards are dragged: not even holds are read. The panel doesn't register this state.</summary>
public class BlockInputState(BattleInputPanel1 panel) : KestrandeBlockInputState(panel)
{
    public override void Update() { }
}
