/*
 * Names a card by id and level and looks up its table rows on first use. A changed id drops both
 * cached rows, a changed level only the level row.
 */
namespace ZarnGame.Battle;

/// <summary>Which card a card display shows.</summary>
public class CardInfo
{
    private BaseCardExcelEntity? _cardEntity;
    private CardLevelExcelEntity? _cardLevelEntity;

    public int CardId
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _cardEntity = null;
            _cardLevelEntity = null;
        }
    } = -1;

    public int CardLevel
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _cardLevelEntity = null;
        }
    } = -1;

    public virtual bool IsCanUse { get; set; } = true;

    /// <summary>
    /// A lookup that finds nothing isn't remembered, so the next read asks the table again.
    /// </summary>
    public BaseCardExcelEntity? CardEntity => _cardEntity ??= BaseCardExcelManager.Instance.GetDataByID(CardId);

    public CardLevelExcelEntity? CardLevelEntity => _cardLevelEntity ??= CardLevelExcelManager.Instance.GetDataBy_CardID_Level(CardId, CardLevel);

    /// <summary>What the player is asked before the card is used.</summary>
    public IUICardCommand? CardCommand { get; set; }
}
