namespace Morvia.Game.EntityData;

/// <summary>An owned party card in a season's archive.</summary>
public class FFALog_CardDBEntity
{
    public int key { get; set; }
    public int mainKey { get; set; }
    public int cardId { get; set; }
    public int level { get; set; }
    public int piece { get; set; }
}
