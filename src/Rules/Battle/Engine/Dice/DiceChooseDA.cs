namespace ZarnGame;

/// <summary>A preview marks a slot that a chosen dice value reaches.</summary>
public class DiceChooseDA : DisplayActionBase
{
    public MapGridSlot GridSlot;
    public bool IsSetted;

    public DiceChooseDA(MapGridSlot gridSlot) => GridSlot = gridSlot;
}
