namespace ZarnGame.Battle;

/// <summary>A card as its holder has it in a battle.</summary>
public class CardInfoBattle : CardInfo
{
    public AbstractZarnCardBase? Card { get; set; }

    public PlayerBase? Player { get; set; }
}
