using Engine;

namespace ZarnGame.Battle;

/// <summary>The two pictures that a buff's icon is made of, from its row of the table of buff icons.</summary>
public class BuffIconImageHandler
{
    private BuffBase? buff;
    private BuffIconExcelEntity? iconExcel;

    public void Init(BuffBase buff, BuffIconExcelEntity? iconExcel)
    {
        this.buff = buff;
        this.iconExcel = iconExcel;
    }

    /// <summary>Without a row the picture is cleared: icons are reused for other buffs.</summary>
    public void SetBotIcon(Image image)
    {
        if (iconExcel is { botIconType: not EBuffIconType.None } icon) SetImage(image, NameOf(icon.botIconType, icon.botIconStringParam));
        else Show(image, null);
    }

    public void SetTopIcon(Image image)
    {
        image.Object.Active = iconExcel is { topIconType: not EBuffIconType.None };
        if (iconExcel is { topIconType: not EBuffIconType.None } icon) SetImage(image, NameOf(icon.topIconType, icon.topIconStringParam));
    }

    /// <param name="param">The number or card that the icon shows; it fills the name's "{0}".</param>
    public static string GetImageNameWithParam(EBuffIconType iconType, int param, string imageName) => iconType switch
    {
        EBuffIconType.DiceControl => string.Format(imageName, $"{param:00}"),
        EBuffIconType.CardImage when BaseCardExcelManager.Instance.GetDataByID(param) is { } card => string.Format(imageName, card.imageName),
        _ => imageName,
    };

    /// <summary>A picture that doesn't exist clears the image.</summary>
    public static void SetImage(Image image, string imageName)
    {
        var sprite = StaticDataGetter.FindAsset<Sprite>("Sprite/Buff/", imageName);
        Show(image, sprite != null ? sprite : StaticDataGetter.FindAsset<Sprite>("Sprite/CardUISprite/", imageName));
    }

    /// <summary>An enabled image without a sprite would be a white square.</summary>
    private static void Show(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.Enabled = sprite is not null;
    }

    private string NameOf(EBuffIconType type, string name) => GetImageNameWithParam(type, buff?.GetIconImageParam() ?? 0, name);
}
