using Engine;

namespace ZarnGame.Ui;

/// <summary>A class of texts, with its look in each language.</summary>
public class TextClassSetting : Component
{
    public string classID = "";
    public List<LanguageTextSetting> fontSettingList = [];
}
