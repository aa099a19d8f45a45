namespace ZarnGame;

/// <summary>Which card a card display shows.</summary>
public class CardInfo
{
    public int CardId { get; set; } = -1;

    public int CardLevel { get; set; } = -1;

    public virtual bool IsCanUse { get; set; } = true;
}
