using Engine;

namespace ZarnGame.Client;

public class MissionSubCardImage : MissionSubMessageImageBase
{
    [Part] public Image cardImage = null!;
    [Part] public Image frame = null!;

    public override void Init(MissionSubMessageParam param)
    {
        var card = int.TryParse(param.param, out var id) ? BaseCardExcelManager.Instance.GetDataByID(id) : null;
        cardImage.Object.Active = frame.Object.Active = card is not null;
        if (card is null) return;
        frame.Sprite = StaticDataGetter.LoadCardBack(card.rarityType, true);
        cardImage.Sprite = StaticDataGetter.LoadUICardSprite(card.imageName);
    }
}
