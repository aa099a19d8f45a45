using Engine;

namespace ZarnGame.Ui;

/// <summary>The looks of all text classes.</summary>
public class LanguageSettingAsset : Component
{
    public List<TextClassSetting> fontSettingList = [];
}
