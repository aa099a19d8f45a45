using Engine;

namespace ZarnGame.Battle;

/// <summary>The names of cuts, written down in a template.</summary>
public class CutCreaterHelperObject : Component, ICutCreaterHelper
{
    public List<string> _cutList = [];

    public List<string> CutNames => _cutList;
}
