namespace ZarnGame.Ui;

/// <summary>What an element is asked for as: it decides the layer that it is put on.</summary>
public enum EUIPanelType
{
    Panel = 0,
    Popup = 1,
    Bar = 2,
    CutIn = 3,
    World = 10,
}
