using System.Collections.Concurrent;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Shapes written as SVG path data, parsed once. Callers share a shape: never change or dispose it.</summary>
public static class SvgPaths
{
    private static readonly ConcurrentDictionary<string, SKPath> Parsed = new();

    public static SKPath Get(string data) => Parsed.GetOrAdd(data, static text =>
        SKPath.ParseSvgPathData(text) ?? throw new FormatException($"\"{text}\" is no path."));
}
