/*
 * Splits a version number into its parts and compares versions by the first three of them. Both
 * constructors end in SetIntVersion, which sets all fields together; writing a single field would
 * leave the others out of step.
 */
using System.Globalization;

namespace ZarnGame;

/// <summary>A client version: 1020304 is 1.2.3, build 4. Comparisons and folder names ignore the build.</summary>
public class APKVersion
{
    public string fullStrVersion = "0";
    public int fullIntVersion;
    public int first;
    public int second;
    public int third;
    public int revision;

    public APKVersion(int version) => SetIntVersion(version);

    /// <param name="version">Counts as 0 unless it is an integer.</param>
    public APKVersion(string? version) : this(int.TryParse(version, CultureInfo.InvariantCulture, out int number) ? number : 0)
    {
    }

    public void SetIntVersion(int version)
    {
        fullIntVersion = version;
        fullStrVersion = version.ToString(CultureInfo.InvariantCulture);
        // Two digits each, counted from the right: for 1020304, dividing by 10000 gives 102 and
        // the remainder 2, dividing by 100 gives 10203 and the remainder 3.
        first = version / 1000000;
        second = version / 10000 % 100;
        third = version / 100 % 100;
        revision = version % 100;
    }

    /// <summary>
    /// The zeros keep the parts at fixed places: 1020304 gives "10203".
    /// </summary>
    public string GetVersionStrWithoutBuild() => string.Create(CultureInfo.InvariantCulture, $"{first}{second:00}{third:00}");

    public bool isLargerThan(APKVersion other) => Compare(other) > 0;

    public bool isLessThan(APKVersion other) => Compare(other) < 0;

    /// <summary>
    /// True for 1020304 and 1020399. The == operator still compares references.
    /// </summary>
    public bool isEqualTo(APKVersion other) => Compare(other) == 0;

    public override string ToString() => fullStrVersion;

    private int Compare(APKVersion other) => other is null
        ? throw new ArgumentException("compare APKVersion is null")
        : (first, second, third).CompareTo((other.first, other.second, other.third));
}
